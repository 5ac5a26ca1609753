const { AndroidConfig, withStringsXml } = require('expo/config-plugins');

const words = {
  link_description: 'tautan',
  image_description: 'gambar',
  alert_description: 'peringatan',
  progressbar_description: 'bilah kemajuan',
  radiogroup_description: 'grup pilihan',
  rn_tab_description: 'tab',
  tablist_description: 'daftar tab',
  timer_description: 'penghitung waktu',
  state_busy_description: 'sedang diproses',
  state_unselected_description: 'tidak dipilih',
};

const items = Object.entries(words).map(([name, _]) => ({ $: { name }, _ }));

/** TalkBack reads out React Native's names of roles, in sixty languages. This adds Indonesian. */
module.exports = (config) =>
  withStringsXml(config, (shell) => {
    shell.modResults = AndroidConfig.Strings.setStringItem(items, shell.modResults);
    return shell;
  });
