import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';

/** Stands in place of the rows of a list that could not be loaded. */
export const ListFailure = ({ onRefresh }: { onRefresh: () => void }) => (
  <ErrorSplashScreen handleOnRefresh={onRefresh} style={{ height: '100%' }} />
);
