// What can be written on an envelope. Forms check it, too.

export const isAddress = (text: string): boolean => /^[^*<>]{3,40}$/.test(text);
export const isCity = (text: string): boolean => /^[^*<>]{1,40}$/.test(text);
export const isZipCode = (text: string): boolean => /^[a-zA-Z0-9-]{2,30}$/.test(text);
