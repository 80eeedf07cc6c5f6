import { AnimatedPopUp } from '@/ui/overlays/AnimatedPopUp';

const SLIDE_MS = 500;
/** With its slide it is gone before the undo window closes, so that Undo never comes too late. */
const UNDO_NOTICE_MS = 4000;

interface NoticeProps {
  /** Each change to true starts one showing, which runs its own time. */
  isShow: boolean;
  title: string;
}

/** Says that something was deleted, and offers to take it back. */
export function UndoNotice({ isShow, title, onUndo }: NoticeProps & { onUndo: () => void }) {
  return (
    <AnimatedPopUp
      notification={{ isShow, title, isUndo: true, onUndoPress: onUndo }}
      appearanceTime={SLIDE_MS}
      durationTime={UNDO_NOTICE_MS}
    />
  );
}

export function SuccessNotice({ isShow, title, durationMs }: NoticeProps & { durationMs: number }) {
  return (
    <AnimatedPopUp
      notification={{ isShow, title }}
      appearanceTime={SLIDE_MS}
      durationTime={durationMs}
    />
  );
}
