export interface TeeResultParams {
  /** The calories that the member spends in a day. */
  tee: number;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'TEE Result': TeeResultParams;
  }
}
