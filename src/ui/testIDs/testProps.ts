import type { AccessibilityProps } from 'react-native';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { isIos } from '@/core/configuration/operatingSystem';

type ElementProps = AccessibilityProps & { testID?: string };

/**
 * For every build. Automation on Android finds elements by their label, so there the identifier
 * is also what TalkBack speaks. Unless it is written to be heard, take `unspokenTestProps`.
 */
export function testProps(id: string | undefined): ElementProps {
  return isIos() ? { testID: id } : { accessibilityLabel: id };
}

/** For elements with a spoken name of their own, which only a build for automation gives up for the identifier. */
export function unspokenTestProps(id: string): ElementProps {
  return isIdentifierBuild() ? testProps(id) : { testID: id };
}

export function testID(id: string): Pick<ElementProps, 'testID'> {
  return isIdentifierBuild() ? { testID: id } : {};
}

/** The identifier in builds for automation; what the screen reader needs (`fallback`) in all others. */
export function accessibilityProps(
  id: string | undefined,
  fallback?: ElementProps,
): ElementProps | undefined {
  return isIdentifierBuild() && id ? testProps(id) : fallback;
}

/** As `accessibilityProps`, for wrappers whose children automation has to reach one by one. */
export function accessibilityProdOrQA(
  { testId, accessible }: { testId: string; accessible?: boolean },
  fallback?: ElementProps,
): ElementProps | undefined {
  return isIdentifierBuild() ? { ...testProps(testId), accessible } : fallback;
}

function isIdentifierBuild(): boolean {
  return isSwitchOn('USE_QA_ACCESSIBILITY_IDS');
}
