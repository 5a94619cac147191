import { type Ref, useImperativeHandle, useState } from 'react';
import { useAuth } from '../../../contexts/AuthContext';
import { Device } from '../../../platform/device';
import { Keyboard } from '../../../platform/keyboard';
import { ChatInputCmp } from './ChatInputCmp';
import { ChatInputDisplayCmp } from './ChatInputDisplayCmp';
import { type QuestionSettings, useTypedQuestion } from './useTypedQuestion';

export interface TypedQuestionHandle {
  /** The viewers are asked or answer: they can't talk about anything else. */
  isLoading: boolean;
}

interface Props {
  settings: QuestionSettings;
  onOpen?: () => void;
  /** How much of the stage the keyboard covers: 0 when it has gone. */
  onKeyboard?: (height: number) => void;
  ref?: Ref<TypedQuestionHandle>;
}

/** The day from which the pill asks to be pressed. */
const PULSE_FROM_DAY = 3;

/** The pill at the lower edge and the field that it opens. */
export const TypedQuestion = ({ settings, onOpen, onKeyboard, ref }: Props) => {
  const { stageId } = useAuth().userInfo.userStage;
  const question = useTypedQuestion(settings);
  const [isOpen, setIsOpen] = useState(false);
  const [wasPressed, setWasPressed] = useState(false);
  const [sentence, setSentence] = useState('');
  useImperativeHandle(ref, () => ({ isLoading: question.isLoading }), [question.isLoading]);

  const open = () => {
    setWasPressed(true);
    setIsOpen(true);
    onOpen?.();
  };
  const close = () => {
    setIsOpen(false);
    onKeyboard?.(0);
    Keyboard.dismiss();
  };
  const send = () => {
    if (!sentence) return;
    question.ask(sentence);
    setSentence('');
    close();
  };

  if (Device.locales()[0]?.country === 'CN') return null;
  return (
    <>
      {!isOpen && (
        <ChatInputDisplayCmp
          question={question}
          isPulsing={!wasPressed && stageId >= PULSE_FROM_DAY}
          onPress={open}
        />
      )}
      {isOpen && (
        <ChatInputCmp
          sentence={sentence}
          setSentence={setSentence}
          onSend={send}
          onClose={close}
          onKeyboard={(height) => onKeyboard?.(height)}
        />
      )}
    </>
  );
};
