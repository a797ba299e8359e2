import { ErrorSplash, type ErrorSplashProps } from '@zek/responsive-common-ui';
import { t } from '#core/texts/index.ts';

type ErrorSplashScreenProps = Pick<ErrorSplashProps, 'handleOnRefresh' | 'handleOnCancel' | 'style'>;

/** Stands in place of a screen whose data could not be loaded. Cancel shows only with a handler. */
export function ErrorSplashScreen(props: ErrorSplashScreenProps) {
  return (
    <ErrorSplash
      {...props}
      error={t('common.error.splash.text')}
      btnLabel={t('common.error.splash.refresh')}
      cancelBtnLabel={t('common.error.splash.cancel')}
    />
  );
}
