import { isUnexpired } from '@/basics/clock';
import { CONNECTION_FAILURE, GENERAL_FAILURE, succeeded, successWith } from '@/http/outcome';
import { keptValues } from '@/store/kept';
import MiscActions from '@/store/misc';
import type { BankInstallment } from '@/types/credit';
import { baseListen, overrideFailureText } from './workers';

const { banks, banksEnd } = keptValues;
const BANKS_KEPT_MS = 7 * 24 * 3_600_000;

/** Whether a text, a list or a record has any content. */
const holdsAny = (value: unknown) =>
  Boolean(typeof value === 'object' ? Object.keys(value ?? {}).length : value);

const offeredBanksOf = (allBanks: BankInstallment[]) =>
  allBanks.filter(({ tenor }) => holdsAny(tenor));

export const miscWatchers = [
  baseListen(MiscActions.miscProvinceRequest, {
    ask: (api) => api.getProvince(),
    success: MiscActions.miscProvinceSuccess,
    failure: MiscActions.miscProvinceFailure,
  }),
  baseListen(
    MiscActions.miscCityRequest,
    {
      ask: (api, { id }) => api.getCity(id),
      success: MiscActions.miscCitySuccess,
      failure: MiscActions.miscCityFailure,
    },
    [MiscActions.miscProvinceRequest, MiscActions.miscResetAddress],
  ),
  baseListen(
    MiscActions.miscKecamatanRequest,
    {
      ask: (api, { id }) => api.getKecamatan(id),
      success: MiscActions.miscKecamatanSuccess,
      failure: MiscActions.miscKecamatanFailure,
    },
    [MiscActions.miscCityRequest, MiscActions.miscProvinceRequest, MiscActions.miscResetAddress],
  ),
  baseListen(MiscActions.miscExpressDeliveryRequest, {
    ask: (api, { id }) => api.getExpressDelivery(id),
    success: MiscActions.miscExpressDeliverySuccess,
    failure: () => MiscActions.miscExpressDeliveryFailure(),
    isRetried: true,
  }),

  // Instalments
  baseListen([MiscActions.miscBankInstallmentRequest, MiscActions.miscBankInstallmentServer], {
    ask: async (api) => {
      const [keptBanks, banksExpiry] = await Promise.all([banks.read(), banksEnd.read()]);
      const knownBanks = offeredBanksOf(keptBanks ?? []);
      if (keptBanks && isUnexpired(Date.parse(banksExpiry ?? ''), BANKS_KEPT_MS))
        return successWith(knownBanks);
      const response = overrideFailureText(await api.getBankInstallment(), GENERAL_FAILURE);
      if (!succeeded(response)) return knownBanks.length ? successWith(knownBanks) : response;
      const offeredBanks = offeredBanksOf(response.data?.data ?? []);
      await Promise.all([
        banks.write(offeredBanks),
        banksEnd.write(new Date(Date.now() + BANKS_KEPT_MS).toISOString()),
      ]);
      return successWith(offeredBanks);
    },
    success: MiscActions.miscBankInstallmentSuccess,
    failure: MiscActions.miscBankInstallmentFailure,
    isRetried: true,
  }),
  baseListen(MiscActions.miscKredivoCalculatorRequest, {
    ask: (api, { data }) => api.getKredivoCalculator(data),
    success: MiscActions.miscKredivoCalculatorSuccess,
    failure: () => MiscActions.miscKredivoCalculatorFailure(),
    isRetried: true,
  }),
  baseListen(MiscActions.miscDanakiniSimulationRequest, {
    ask: (api, { amount }) => api.getDanakiniSimulation(amount),
    success: MiscActions.miscDanakiniSimulationSuccess,
    failure: () => MiscActions.miscDanakiniSimulationFailure(),
    isRetried: true,
  }),

  // The search page
  baseListen(MiscActions.miscPromoBannerRequest, {
    ask: async (api) => overrideFailureText(await api.getPromoBanner(), CONNECTION_FAILURE),
    success: MiscActions.miscPromoBannerSuccess,
    failure: MiscActions.miscPromoBannerFailure,
    isRetried: true,
  }),
  baseListen(MiscActions.miscGetCustomRequest, {
    ask: async (api, { data }) =>
      overrideFailureText(await api.getCustom(data), CONNECTION_FAILURE),
    success: MiscActions.miscGetCustomSuccess,
    failure: MiscActions.miscGetCustomFailure,
    isRetried: true,
  }),

  baseListen(MiscActions.miscGetStaticUrlRequest, {
    ask: (api) => api.getStaticUrl(),
    success: MiscActions.miscGetStaticUrlSuccess,
    failure: MiscActions.miscGetStaticUrlFailure,
    isRetried: true,
  }),
  baseListen(MiscActions.miscSendCrashUserFeedback, {
    ask: (api, { data }) => api.sendCrashUserFeedback(data),
    success: () => [],
    failure: () => [],
  }),
];
