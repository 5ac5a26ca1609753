/**
 * The error for a setting that can't be right. It names the setting and ends the build, as
 * app.config.js reads all of them.
 */
function settingError(value: string, expectedForm: string) {
  const [name] = Object.entries(process.env).find(([, each]) => each === value) ?? [];
  return new Error(`${name} is "${value}"; it has to be ${expectedForm}`);
}

const HOST = /^[a-z\d-]+(\.[a-z\d-]+)+$/i;
const ADDRESS = /^https?:\/\/[^\s/?#@]+(\/[^\s?#]*)?$/i;

/** The address of a service or a site. It ends with a slash if the sample's address does. */
export function address(setting: string | undefined, sample: string): string {
  const trimmedSetting = setting?.trim();
  if (!setting || !trimmedSetting) return sample;
  const isBare = HOST.test(trimmedSetting.split('/')[0] ?? '');
  const fullAddress = isBare ? `https://${trimmedSetting}` : trimmedSetting;
  if (!ADDRESS.test(fullAddress))
    throw settingError(setting, 'an address, such as https://api.example.com');
  return fullAddress.replace(/\/+$/, '') + (sample.endsWith('/') ? '/' : '');
}

/** The name of a host; the setting may also be a whole address on that host. */
export function host(setting: string | undefined, defaultHost: string): string {
  const name = setting?.trim().replace(/^https?:\/\/|\/.*$/gi, '');
  if (!setting || !name) return defaultHost;
  if (!HOST.test(name)) throw settingError(setting, 'a host, such as link.example.com');
  return name.toLowerCase();
}

/** Several values, separated by commas. */
export const list = (setting = ''): string[] =>
  setting
    .split(',')
    .map((each) => each.trim())
    .filter(Boolean);
