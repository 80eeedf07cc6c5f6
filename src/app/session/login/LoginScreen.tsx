/*
 * Lays out the sign-in page: the logo and login form, the biometrics and legal blocks, and the
 * toast that confirms a password reset. The toast flag comes from the store, is handed to
 * `AnimatedPopUp` and is then cleared by an effect through `RESET_TOAST.COMPLETED`. Keyboard
 * events go to `moveLogo`, which animates two margins held outside the component to make room for
 * the form. The listeners, the back press handler and the timer live as long as the screen is
 * mounted, and their cleanups release them.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Keyboard, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { RESET_TOAST } from '@/app/session/passwordReset/actions';
import { getResetToastIsShow } from '@/app/session/passwordReset/selectors';
import { fetchSignedInCode } from '@/app/session/signIn/loadMember';
import { KelvoraLogo } from '@/assets/drawings/KelvoraLogo';
import { i18nService } from '@/core/i18n/i18nService';
import { onBackPress } from '@/platform/backPress/backPress';
import type { FormFieldHandle } from '@/ui/forms/FormTextInput';
import { AnimatedPopUp } from '@/ui/overlays/AnimatedPopUp';
import { AboveKeyboard } from '@/ui/screen/AboveKeyboard';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';
import { BiometricsAuth } from './BiometricsAuth';
import { InfoBlock } from './InfoBlock';
import { LoginForm } from './LoginForm';
import { logoBottomMargin, logoMarginState, marginState } from './loginLayout';

/** By then the screen has slid in. */
const SETTLED_MS = 700;

/**
 * Lives outside the component, so `moveLogo` can reach it and its value outlasts an unmount. It
 * starts at the resting margin, so the first render needs no animation.
 */
const logoGap = new Animated.Value(marginState);

const topOffset = new Animated.Value(logoMarginState);

const Logo = styled.View`
  align-items: center;
  margin-bottom: ${logoBottomMargin}px;
`;

/**
 * Two of these follow the form and share the spare height equally, each with its content at its
 * bottom edge. So the legal block ends up at the foot of a tall screen.
 */
const Foot = styled.View`
  flex-grow: 1;
  justify-content: flex-end;
`;

const Legal = styled.View`
  margin: ${paddings.small}px 0 20px;
`;

/**
 * Starts both margins together, over the duration that the keyboard event reports, so that the
 * logo moves in step with the keyboard.
 */
function moveLogo(gap: number, offset: number, duration: number) {
  // The native driver can't animate margins.
  const timing = { duration, useNativeDriver: false };
  Animated.parallel([
    Animated.timing(logoGap, { ...timing, toValue: gap }),
    Animated.timing(topOffset, { ...timing, toValue: offset }),
  ]).start();
}

/** The first screen when nobody is signed in. */
export function LoginScreen() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const isToastAsked = useSelector(getResetToastIsShow);
  // `LoginForm` reads and sets this flag, and it gets the two field refs below as well. The rest
  // of the screen uses none of them.
  const [error, setError] = useState(false);
  const emailRef = useRef<FormFieldHandle>(null);
  const passwordRef = useRef<FormFieldHandle>(null);

  // Clear the flag as soon as the toast shows: it hides by itself, and the next password reset can show it again.
  useEffect(() => {
    if (isToastAsked) dispatch(RESET_TOAST.COMPLETED());
  }, [isToastAsked, dispatch]);

  useEffect(() => {
    // The cleanup cancels the call if the screen unmounts within these 700 ms.
    const timer = setTimeout(fetchSignedInCode, SETTLED_MS);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    // On a screen 800 high the margin above the logo shrinks from 120 to 40 and the one below goes
    // from 8 to -10. Below a height of 640 the upper margin already rests at 40, so just the lower
    // one moves.
    const shown = Keyboard.addListener('keyboardDidShow', ({ duration }) =>
      moveLogo(-10, 40, duration),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', ({ duration }) =>
      moveLogo(marginState, logoMarginState, duration),
    );
    // Ignore the back press: there is no screen behind this one.
    const stopBackPress = onBackPress(() => {});
    return () => {
      shown.remove();
      hidden.remove();
      stopBackPress();
    };
  }, []);

  return (
    <SafeAreaView style={styles.page}>
      <AboveKeyboard style={styles.whole}>
        {/* Where the toast has an absolute position, it ignores its parent's padding: directly in SafeAreaView, it
            would lie under the status bar. */}
        <AnimatedPopUp
          notification={{ isShow: isToastAsked, title: t('auth.resetEmailSent') }}
          durationTime={1500}
          appearanceTime={500}
        />
        {/* Scrolls only where a small phone's keyboard leaves too little room. */}
        <ScrollView
          alwaysBounceVertical={false}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <Animated.View style={[styles.logoAndForm, { marginTop: topOffset }]}>
            <Animated.View style={{ marginBottom: logoGap }}>
              <Logo
                accessible
                role="img"
                {...accessibilityProps(testIDs.loginLogo, { accessibilityLabel: 'Kelvora Logo' })}
              >
                <KelvoraLogo width={160.7} height={40} />
              </Logo>
            </Animated.View>
            <LoginForm
              error={error}
              setError={setError}
              emailRef={emailRef}
              passwordRef={passwordRef}
            />
          </Animated.View>
          <Foot>
            <BiometricsAuth />
          </Foot>
          <Foot>
            <Legal>
              <InfoBlock />
            </Legal>
          </Foot>
        </ScrollView>
      </AboveKeyboard>
    </SafeAreaView>
  );
}

/**
 * `flexGrow` in `content` stretches short content to the full height, which gives the `Foot`
 * blocks room to grow, and still lets longer content scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  whole: { flex: 1 },
  content: { flexGrow: 1 },
  logoAndForm: { marginBottom: 40 },
});
