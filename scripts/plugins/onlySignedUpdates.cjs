/**
 * A build that takes updates over the air names the certificate that they are signed with. Testers
 * take theirs from another channel: a running app can only choose one if the build names a channel.
 * A script may not run on other native code than its own, so an update reaches only builds of its
 * number.
 */
module.exports = (config) => {
  const { url, codeSigningCertificate, requestHeaders } = config.updates ?? {};
  if (!url) return config;
  if (!codeSigningCertificate)
    throw new Error(
      'app.config.js names an update server (updates.url) but no codeSigningCertificate.',
    );
  const headers = { 'expo-channel-name': 'production', ...requestHeaders };
  return {
    ...config,
    runtimeVersion: config.runtimeVersion ?? { policy: 'nativeVersion' },
    updates: { ...config.updates, requestHeaders: headers },
  };
};
