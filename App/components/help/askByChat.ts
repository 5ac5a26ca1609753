import { openChat } from '@/platform/chat';

/** Opens the chat with customer service, or shows a message when the phone has no app for it. */
export async function askByChat(say?: (message: string) => void) {
  if (!(await openChat())) say?.('Anda belum memiliki aplikasi whatsapp');
}
