export const signedIn = { token: true } as const;
export const guestsToo = { token: 'optional' } as const;
