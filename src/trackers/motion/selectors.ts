interface MotionTrackerSlice {
  motionTracker?: { appleHealth: { isActive: boolean } };
}

/** True while Apple Health is connected. */
export const getAppleHealthIsActive = ({ motionTracker }: MotionTrackerSlice) =>
  motionTracker?.appleHealth.isActive ?? false;
