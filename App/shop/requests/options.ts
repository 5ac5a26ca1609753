export const signedIn = { token: true };
export const guestsToo = { token: 'optional' } as const;
