import { type Member, startingMembers } from './members';

export interface ReceivedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
}

export interface Fault {
  method: string;
  pathPart: string;
  /** Without a status the request only waits, and is then answered as usual. */
  status?: number;
  body?: unknown;
  delayMs: number;
  timesLeft: number;
}

export interface State {
  now(): Date;
  setClock(time: Date): void;
  members: Member[];
  revokedTokens: Set<string>;
  requests: ReceivedRequest[];
  faults: Fault[];
}

/** What all back ends share. A reset makes a new one. */
export function createState(start = new Date()): State {
  let clockAheadMs = start.getTime() - Date.now();
  return {
    now: () => new Date(Date.now() + clockAheadMs),
    setClock: (time) => {
      clockAheadMs = time.getTime() - Date.now();
    },
    members: startingMembers(),
    revokedTokens: new Set(),
    requests: [],
    faults: [],
  };
}

/** Returns a function that gives a member's records. They are made when they are first asked for. */
export function perMember<Records>(make: (member: Member) => Records): (member: Member) => Records {
  const held = new WeakMap<Member, Records>();
  return (member) => {
    const records = held.get(member) ?? make(member);
    held.set(member, records);
    return records;
  };
}
