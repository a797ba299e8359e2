export { SafeContent } from '@zek/responsive-common-ui/safe-content';
export { ArticlePage } from './article/ArticlePage.tsx';
export { AwardTypePage } from './award-type/AwardTypePage.tsx';
export { MostPopular } from './lists/MostPopular.tsx';
export { OwnList } from './lists/OwnList.tsx';
export { MyProgress } from './progress/MyProgress.tsx';
export { SearchResults } from './search/SearchResults.tsx';
