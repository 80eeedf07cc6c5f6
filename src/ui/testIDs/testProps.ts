import type { AccessibilityProps } from 'react-native';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { isIos } from '@/core/configuration/operatingSystem';

type ElementProps = AccessibilityProps & { testID?: string };

/**
 * Sets the identifier in all builds. UI automation on Android finds elements by their accessibility label, so there
 * TalkBack speaks the identifier. Use `unspokenTestProps` unless the identifier is written as a label.
 */
export function testProps(id: string | undefined): ElementProps {
  return isIos() ? { testID: id } : { accessibilityLabel: id };
}

/**
 * For elements whose own text or accessibility label screen readers speak. Only builds for automation may replace it by
 * the identifier.
 */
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

/** Like `accessibilityProps`. For a wrapper, `accessible: false` lets automation reach its children one by one. */
export function accessibilityProdOrQA(
  { testId, accessible }: { testId: string; accessible?: boolean },
  fallback?: ElementProps,
): ElementProps | undefined {
  return isIdentifierBuild() ? { ...testProps(testId), accessible } : fallback;
}

function isIdentifierBuild(): boolean {
  return isSwitchOn('USE_QA_ACCESSIBILITY_IDS');
}
