/** Takes the words of a search. */
export const SearchBar = () => null;
