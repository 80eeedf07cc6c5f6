import { useDispatch, useSelector } from 'react-redux';
import { getIsImperial } from '@/app/member/units/selectors';
import { tealium } from '@/core/telemetry/tealium';
import { EDIT_HEIGHT } from '@/trackers/weight/actions';
import { HeightModal } from './HeightModal';
import { getHeightUnit, getStoredHeight } from './height';

interface SelectHeightModalProps {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** For analytics. */
  screenName?: string;
}

/** Changes the height in the weight profile. */
export function SelectHeightModal({
  visible,
  setVisible,
  screenName = 'journey_profile',
}: SelectHeightModalProps) {
  const dispatch = useDispatch();
  const height = useSelector(getStoredHeight);
  const unit = useSelector(getHeightUnit);
  const isImperial = useSelector(getIsImperial);

  const close = (action: 'add' | 'edit' | 'abandon' | 'dismiss', newHeight: number) => {
    setVisible(false);
    tealium.trackEvent('user_data', {
      screen_name: screenName,
      data_type: 'height',
      action,
      original_value: String(height || null),
      set_value: String(newHeight || null),
      unit,
    });
  };

  const save = (newHeight: number) => {
    dispatch(EDIT_HEIGHT.TRIGGER({ height: newHeight, isImperial }));
    close(height ? 'edit' : 'add', newHeight);
  };

  return (
    <HeightModal
      visible={visible}
      height={height}
      onSave={save}
      onClose={(abandoned) => close(abandoned ? 'abandon' : 'dismiss', height)}
    />
  );
}
