const EMAIL =
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,})$/;

const PASSWORD = /^(?=.*\d)(?=.*[a-z])(?=.*[A-Z])(?=.*[!@#$_%^&*()])[\da-zA-Z!@#$_%^&*()]{8,}$/;

/** Apart from the other validators, whose tables of phone numbers the login screen can do without. */
export const form = {
  validateEmail: (value: unknown): boolean => EMAIL.test(String(value).toLowerCase()),
  validatePassword: (value: unknown): boolean => PASSWORD.test(String(value)),
};
