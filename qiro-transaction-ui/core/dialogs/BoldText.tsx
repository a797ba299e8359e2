/** One of our own texts, in which <bold> marks what stands out. */
export const BoldText = ({ text }: { text: string }) =>
  text.split(/<\/?bold>/).map((part, index) => (index % 2 ? <b key={index}>{part}</b> : part));
