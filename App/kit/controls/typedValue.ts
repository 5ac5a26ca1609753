import type { TextInputProps } from 'react-native';
import { contactOf } from '@/basics/contact';
import { digitsWithin, oneLineOf, plainOf, proseOf, withoutBlanks } from '@/basics/inputText';

/** What a field makes of the text that is typed into it; `value` is its text before that. */
export interface TypingRules
  extends Pick<TextInputProps, 'inputMode' | 'maxLength' | 'multiline' | 'value'> {
  /** Nothing but digits, or a code without blanks, whatever is pasted. */
  takes?: 'digits' | 'code';
  /** The text is hidden, such as a password. It is cleaned only as `takes` says. */
  secure?: boolean;
}

/** The text without the blanks and marks that come with a paste. */
export function cleanText(
  text: string,
  { takes, secure, multiline, inputMode }: TypingRules,
): string {
  if (takes === 'code') return withoutBlanks(text);
  if (secure) return text;
  if (multiline) return proseOf(text);
  return inputMode === 'email' || inputMode === 'tel' ? plainOf(text) : oneLineOf(text);
}

/**
 * The value that a field reports for the text in it. Only the cleaned text is cut to the field's
 * length: a number with blanks would lose its end.
 */
export function typedValue(text: string, rules: TypingRules): string {
  const { takes, maxLength = Number.POSITIVE_INFINITY, inputMode, value = '' } = rules;
  if (takes === 'digits') return digitsWithin(maxLength, text, value);
  const fullText = cleanText(text, rules);
  if (fullText.length <= maxLength) return fullText;
  const shortText = inputMode === 'tel' ? contactOf(fullText) : fullText;
  // A letter typed into the middle of a full field would push out the last one.
  const isOneMore = value.length === maxLength && shortText.length === maxLength + 1;
  return isOneMore ? value : shortText.slice(0, maxLength);
}
