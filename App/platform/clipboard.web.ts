export const copyText = async (text: string): Promise<void> => {
  const { setStringAsync } = await import('expo-clipboard');
  await setStringAsync(text).catch(() => {});
};
