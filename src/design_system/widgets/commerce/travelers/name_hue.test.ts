import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { hueOfName } from './name_hue';

test.each(['', 'abc', 'Élodie Lefèvre-Dubois', 'Zoë Straßer', 'x'.repeat(55), 'x'.repeat(56), 'x'.repeat(200)])(
  'the colour of "%s" comes from its digest',
  (name) => {
    const digest = createHash('md5').update(name.toUpperCase()).digest('hex');
    const codes = Array.from(digest, (digit) => digit.charCodeAt(0).toString(16)).join('');
    expect(hueOfName(name)).toBe(Number(codes.slice(0, 15)) % 3);
  },
);
