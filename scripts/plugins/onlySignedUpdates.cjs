/**
 * A build that accepts updates over the air must name the certificate that they are signed with. It
 * also names a channel: without one, testers couldn't switch the running app to theirs. An update
 * works only with the native code that it was made for, so only builds with its number get it.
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
