/** A build that takes updates over the air names the certificate that they are signed with. */
module.exports = (config) => {
  const { url, codeSigningCertificate } = config.updates ?? {};
  if (url && !codeSigningCertificate)
    throw new Error('app.json names an update server (updates.url) but no codeSigningCertificate.');
  return config;
};
