import { FullScreenLoader } from './FullScreenLoader.tsx';
import { LoadFailure } from './LoadFailure.tsx';

/** What stands in place of a screen until its code has come, or where that was lost on the way. */
export const whileLoading = {
  Placeholder: FullScreenLoader,
  Failure: ({ retry }: { retry: () => void }) => <LoadFailure onRefresh={retry} />,
};
