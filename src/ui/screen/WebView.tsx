import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { canShow, WebPage } from '@/platform/webPage/WebPage';
import { FailurePage } from '@/ui/failure/FailurePage';
import { openPage } from '@/ui/leaveApp/openPage';
import { LoadingScreen } from '@/ui/loading/LoadingScreen';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';

export interface WebViewParams {
  url: string;
  title?: string;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    WebView: WebViewParams;
  }
}

/** Removes the header of sites that have their own. */
export const jsCode = `document.getElementById('header').remove();
document.getElementById('page').style.paddingTop = '10px'`;

export const jsCodeProgramGuides = `document.querySelector('.hg-header.navbar.navbar-default.navbar-fixed-top').remove();
document.querySelector('.hg-breadcrumbs').remove();
document.querySelector('.row.hg-site-body').style.marginTop = '-140px'`;

export const jsCodeHelpAndSupport = `document.querySelector('.container').style.marginTop = '-200px'`;

/** Each finds its elements on its own kind of site only. On other sites it throws, and changes nothing. */
const cleanUpScripts = [jsCode, jsCodeProgramGuides, jsCodeHelpAndSupport];

export function WebView({ route }: ScreenProps<'WebView'>) {
  const navigation = useNavigation();
  const { url } = route.params;
  const isShownHere = canShow(url);

  useEffect(() => {
    if (isShownHere) return;
    openPage(url);
    navigation.goBack();
  }, [isShownHere, url, navigation]);

  if (!isShownHere) return <LoadingScreen />;
  return (
    <WebPage
      url={url}
      scripts={cleanUpScripts}
      loading={<LoadingScreen />}
      renderFailure={(retry) => <FailurePage reason="fault" onRetry={retry} />}
    />
  );
}
