import { Translator } from '../../i18n/Translator';
import { FormField } from './FormField';
import type { FieldProps } from './InquiryForm';

export const EmailInput = ({ inquiryForm, setInquiryForm, onFocusTextInput }: FieldProps) => (
  <FormField
    title={Translator.t('EmailInputTitle')}
    placeholder={Translator.t('EmailInputPlaceholder')}
    autoCapitalize="none"
    autoComplete="email"
    inputMode="email"
    value={inquiryForm.email}
    onChangeText={(email) => setInquiryForm((form) => ({ ...form, email }))}
    onFocusTextInput={onFocusTextInput}
  />
);
