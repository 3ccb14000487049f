// JSON.parse puts keys that look like numbers before all others. Where they occur, a mark keeps them in their place.
const mark = '\uffff';
const numberKey = /(?<=[{,]\s*")(?=\d+"\s*:)/g;

export const parseJson = (text: string): unknown =>
  JSON.parse(/"\d+"\s*:/.test(text) ? text.replace(numberKey, mark) : text);

export const withoutMark = (key: string): string => (key.startsWith(mark) ? key.slice(1) : key);
