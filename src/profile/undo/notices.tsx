import { AnimatedPopUp } from '@/ui/overlays/AnimatedPopUp';

const SLIDE_MS = 500;
/** With its slide it is gone before the undo window closes, so that Undo never comes too late. */
const UNDO_NOTICE_MS = 4000;
/** With the gap below it. */
const UNDO_NOTICE_HEIGHT = 64;

interface NoticeProps {
  /** Each change to true starts one showing, which runs its own time. */
  isShow: boolean;
  title: string;
}

/** Says that something was deleted, and offers to take it back. Drawn last, it stays on top of what slides in. */
export function UndoNotice({ isShow, title, onUndo }: NoticeProps & { onUndo: () => void }) {
  return (
    <AnimatedPopUp
      notification={{ isShow, title, isUndo: true, onUndoPress: onUndo }}
      appearanceTime={SLIDE_MS}
      durationTime={UNDO_NOTICE_MS}
    />
  );
}

interface SuccessNoticeProps extends NoticeProps {
  durationMs: number;
  /** The place at the top is then taken. */
  isUndoShown: boolean;
}

export function SuccessNotice({ isShow, title, durationMs, isUndoShown }: SuccessNoticeProps) {
  return (
    <AnimatedPopUp
      notification={{ isShow, title }}
      appearanceTime={SLIDE_MS}
      durationTime={durationMs}
      top={isUndoShown ? UNDO_NOTICE_HEIGHT : 0}
    />
  );
}
