/** Switches for developers; all are off in what is committed. */
const DebugConfig = {
  useFixtures: false,
  ezLogin: false,
  includeExamples: false,
  yellowBox: false,
  reduxLogging: false,
  /** Tells when the stored records are deleted for those of a new version. */
  useDevTool: false,
};

export default DebugConfig;
