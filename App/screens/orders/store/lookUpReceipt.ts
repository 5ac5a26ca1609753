import { failureText, succeeded } from '@/http/outcome';
import { send } from '@/http/send';
import { requests } from '@/shop/requests';
import type { ApiResponse } from '@/types/api';
import type { DeliveryOrder, SavedReceipt } from '@/types/receipt';

const UNKNOWN = 'Tidak dapat menemukan transaksi dengan nomor receipt yang anda masukkan';

type Found = { receipt: SavedReceipt; error?: undefined } | { receipt?: undefined; error: string };

const jobsOf = (response: ApiResponse<DeliveryOrder[] | null>) =>
  succeeded(response) ? response.data?.data : null;

/** A refusal counts as an answer: the back end doesn't know that receipt. */
const isUnanswered = ({ ok, problem }: ApiResponse) => !ok && problem !== 'CLIENT_ERROR';

/** A receipt is found when it has a list of deliveries or installations. */
export async function lookUpReceipt(receiptNo: string): Promise<Found> {
  const answers = await Promise.all([
    send(requests.getDeliveries, receiptNo),
    send(requests.getInstallations, receiptNo),
  ]);
  const [deliveries, installations] = answers.map(jobsOf);
  if (deliveries || installations)
    return { receipt: { receiptNo, deliveryOrder: deliveries?.length ?? 0 } };
  const unanswered = answers.find(isUnanswered);
  return { error: unanswered ? failureText(unanswered) : UNKNOWN };
}
