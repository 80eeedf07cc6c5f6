const { withMainActivity } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');

const guarding = `  /** Android's scrolling views can lose sight of a second finger, and then throw when it leaves. */
  override fun dispatchTouchEvent(event: android.view.MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (lostFinger: IllegalArgumentException) {
      true
    }
`;

/** Touching a page with two fingers could crash the app. From 0.87 on, React Native catches this itself. */
module.exports = function withMultiTouchCrashFix(config) {
  return withMainActivity(config, insertBelow(/^class MainActivity/, 'second-finger', guarding));
};
