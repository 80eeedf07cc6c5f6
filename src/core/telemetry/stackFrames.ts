export interface StackFrame {
  methodName: string;
}

const UNNAMED = '<unknown>';

/** "at name (file:1:2)" or "at file:1:2", as V8 and Hermes write a frame. */
const AT_FRAME = /^\s*at (?:(.+?) \(.*\)|.*)$/;
/** "name@file:1:2", as Safari and Firefox write one. */
const AT_SIGN_FRAME = /^([^@\s]*)@.+:\d+(?::\d+)?$/;

/** Parses an error's `stack` string into frames, innermost first. */
export function stackFrames(stack: string): StackFrame[] {
  return stack.split('\n').flatMap((line) => {
    const frame = AT_FRAME.exec(line) ?? AT_SIGN_FRAME.exec(line);
    return frame ? [{ methodName: frame[1] || UNNAMED }] : [];
  });
}
