import type { Dispatch, SetStateAction } from 'react';
import { INQUIRY_TYPE } from '../../api/enums';
import { type PlainKey, Translator } from '../../i18n/Translator';

export interface InquiryForm {
  inquiryType: INQUIRY_TYPE;
  email: string;
  description: string;
}

export interface FormProps {
  inquiryForm: InquiryForm;
  setInquiryForm: Dispatch<SetStateAction<InquiryForm>>;
}

export interface FieldProps extends FormProps {
  /** Gives where the field's card begins in the list. */
  onFocusTextInput: (top: number) => void;
}

export const EMPTY: InquiryForm = { inquiryType: INQUIRY_TYPE.None, email: '', description: '' };

export const MAX_LENGTH = 10_000;

/** What can be asked about, with the lines that the support needs filled in. */
export const TOPICS: { type: INQUIRY_TYPE; label: PlainKey; template: PlainKey }[] = [
  {
    type: INQUIRY_TYPE.AccountLost,
    label: 'HelpSelector1',
    template: 'InquiryDescriptionPlaceholder1',
  },
  { type: INQUIRY_TYPE.Refund, label: 'HelpSelector2', template: 'InquiryDescriptionPlaceholder2' },
  {
    type: INQUIRY_TYPE.InappPurchaseIssue,
    label: 'HelpSelector3',
    template: 'InquiryDescriptionPlaceholder3',
  },
  {
    type: INQUIRY_TYPE.BugReport,
    label: 'HelpSelector4',
    template: 'InquiryDescriptionPlaceholder4',
  },
  { type: INQUIRY_TYPE.Etc, label: 'HelpSelector5', template: 'InquiryDescriptionPlaceholder5' },
];

/** A lost game without a linked account is harder to find: its player has to tell more. */
export const templateFor = (type: INQUIRY_TYPE, isLogin: boolean): string => {
  if (type === INQUIRY_TYPE.AccountLost && !isLogin) {
    return Translator.t('InquiryDescriptionPlaceholderNotLogIn1');
  }
  const topic = TOPICS.find((other) => other.type === type);
  return topic ? Translator.t(topic.template) : '';
};

/** As the server checks it. */
export const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);
