const shifts = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21];
const constants = Array.from({ length: 64 }, (_, step) => Math.floor(2 ** 32 * Math.abs(Math.sin(step + 1))));
const rotate = (value: number, by: number) => (value << by) | (value >>> (32 - by));

/** The first word of the text's MD5 digest, which browsers don't offer. */
function digest(text: string): number {
  const bytes = new TextEncoder().encode(text);
  const words = new Uint32Array((((bytes.length + 8) >> 6) + 1) * 16);
  [...bytes, 0x80].forEach((byte, at) => (words[at >> 2]! |= byte << ((at % 4) * 8)));
  words[words.length - 2] = bytes.length * 8;

  let state = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476];
  for (let block = 0; block < words.length; block += 16) {
    let [a = 0, b = 0, c = 0, d = 0] = state;
    for (let step = 0; step < 64; step++) {
      const round = step >> 4;
      const mixed = [(b & c) | (~b & d), (d & b) | (~d & c), b ^ c ^ d, c ^ (b | ~d)][round]!;
      const word = words[block + ([step, 5 * step + 1, 3 * step + 5, 7 * step][round]! % 16)]!;
      const sum = (a + mixed + constants[step]! + word) | 0;
      [a, b, c, d] = [d, (b + rotate(sum, shifts[round * 4 + (step % 4)]!)) | 0, b, c];
    }
    state = [a, b, c, d].map((value, index) => (value + state[index]!) | 0);
  }
  return state[0]!;
}

/** One of three colours that a person keeps on every phone: the first seven digits of the digest, modulo 3. */
export const hueOfName = (fullName: string): number => ((digest(fullName.toUpperCase()) & 0xf0ffffff) >>> 0) % 3;
