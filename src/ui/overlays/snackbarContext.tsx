import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { announcements } from '@/platform/announcements/announcements';

/** The position of the card. Without one of these, it is above the tab bar. */
export const displayTypes = {
  /** Above the large button of a modal screen. */
  modal: 'modal',
  /** At the bottom edge. */
  noMargin: 'noMargin',
} as const;

type DisplayType = (typeof displayTypes)[keyof typeof displayTypes];

export const SNACKBAR_ANIMATION_DURATION = 200;

/** Long enough to read a line and to reach its "Undo". */
const STAY_MS = 5000;

interface SnackbarMessage {
  text: string;
  actionText?: string;
  action?: () => void;
  displayType?: DisplayType;
}

export interface SnackbarContextValue extends SnackbarMessage {
  showSnackbar: (
    text: string,
    action?: { text: string; cb: () => void },
    options?: { displayType?: DisplayType },
  ) => void;
  hideSnackbar: () => void;
  open: boolean;
}

const SnackbarContext = createContext<SnackbarContextValue>({
  showSnackbar() {},
  hideSnackbar() {},
  open: false,
  text: '',
});

export const SnackbarConsumer = SnackbarContext.Consumer;

export const useSnackbar = () => useContext(SnackbarContext);

export function SnackbarProvider({ children }: { children: ReactNode }) {
  const [message, setMessage] = useState<SnackbarMessage>({ text: '' });
  const [open, setOpen] = useState(false);
  const stay = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hideSnackbar = useCallback(() => {
    clearTimeout(stay.current);
    setOpen(false);
  }, []);

  const showSnackbar = useCallback<SnackbarContextValue['showSnackbar']>(
    (text, action, options) => {
      clearTimeout(stay.current);
      stay.current = setTimeout(hideSnackbar, STAY_MS);
      setMessage({
        text,
        actionText: action?.text,
        action: action?.cb,
        displayType: options?.displayType,
      });
      setOpen(true);
      announcements.announceAlert(action ? `${text}, ${action.text}` : text);
    },
    [hideSnackbar],
  );

  useEffect(() => () => clearTimeout(stay.current), []);

  const value = useMemo(
    () => ({ ...message, open, showSnackbar, hideSnackbar }),
    [message, open, showSnackbar, hideSnackbar],
  );
  return <SnackbarContext value={value}>{children}</SnackbarContext>;
}
