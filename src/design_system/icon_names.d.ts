/** The families of icons, each with the names of its icons behind it. */
declare module 'virtual:icon-names' {
  const families: readonly string[];
  export default families;
}
