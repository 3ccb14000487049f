/** A country's flag, by the two letters of the country. */
export const Flag = ({ country }: { country: string }) => (
  <img src={`/icons/Flag/${country.toLowerCase()}.svg`} alt="" width="24" height="24" loading="lazy" />
);
