/** Switches for developers; all are off in what is committed. */
const DebugConfig = {
  useFixtures: false,
  ezLogin: false,
  includeExamples: false,
  yellowBox: false,
  reduxLogging: false,
  useDevTool: false,
};

export default DebugConfig;
