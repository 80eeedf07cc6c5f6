const EMAIL =
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,})$/;

const PASSWORD = /^(?=.*\d)(?=.*[a-z])(?=.*[A-Z])(?=.*[!@#$_%^&*()])[\da-zA-Z!@#$_%^&*()]{8,}$/;

/** Separate from `validators.ts`, which imports tables of phone numbers that the login screen doesn't need. */
export const form = {
  validateEmail: (value: unknown): boolean => EMAIL.test(String(value).toLowerCase()),
  validatePassword: (value: unknown): boolean => PASSWORD.test(String(value)),
};
