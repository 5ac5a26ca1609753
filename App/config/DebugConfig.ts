/** Switches for developers; all are off in what is committed. */
const DebugConfig = {
  useFixtures: false,
  ezLogin: false,
  includeExamples: false,
  yellowBox: false,
  reduxLogging: false,
  /** Logs when the app deletes stored records of another version. */
  useDevTool: false,
};

export default DebugConfig;
