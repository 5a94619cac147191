import { type Topic, topics } from './book';

/** Scripts in which words run into each other, or change at their ends. */
const CLOSE = /[가-힣ㄱ-ㅎㅏ-ㅣ\u3040-\u30ff\u4e00-\u9fff\u0e00-\u0e7f]/;
const LETTER = /[\p{L}\p{N}]/u;

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Whole words, also as a plural; a star stands for any ending. */
const englishWord = (word: string) =>
  new RegExp(
    `(?<![\\p{L}\\p{N}])${escaped(word).replace('\\*', '\\p{L}*')}(?:s|es|'s)?(?![\\p{L}\\p{N}])`,
    'u',
  );

interface Sentence {
  text: string;
  /** Without blanks and marks: how those words are looked up. */
  close: string;
  words: string[];
}

const holds = (word: string, { text, close, words }: Sentence): boolean => {
  if (word.startsWith('=')) return words.includes(word.slice(1));
  if (CLOSE.test(word)) return close.includes(word);
  return LETTER.test(word) ? englishWord(word).test(text) : text.includes(word);
};

/** A longer word says more, and one of their letters as much as two others. */
const weightOf = (word: string) =>
  [...word].reduce((sum, letter) => sum + (CLOSE.test(letter) ? 2 : 1), 0);

const rankOf = ({ first, weak }: Topic) => (first ? 2 : weak ? 0 : 1);

/** What a typed sentence is about. */
export const findTopic = (sentence: string): Topic | undefined => {
  const text = sentence.toLowerCase().replaceAll('’', "'");
  const spoken = {
    text,
    close: text.replace(/[^\p{L}\p{N}]/gu, ''),
    words: text.split(/[^\p{L}\p{N}]+/u),
  };
  const digits = text.replace(/\D/g, '').length;
  const weigh = (topic: Topic) => {
    const found = Object.values(topic.words)
      .flat()
      .filter((word) => holds(word, spoken));
    const byDigits = topic.digits && digits >= topic.digits ? 1 : 0;
    return Math.max(byDigits, ...found.map(weightOf));
  };
  return topics
    .map((topic) => ({ topic, weight: weigh(topic) }))
    .filter(({ weight }) => weight > 0)
    .sort((a, b) => rankOf(b.topic) - rankOf(a.topic) || b.weight - a.weight)[0]?.topic;
};
