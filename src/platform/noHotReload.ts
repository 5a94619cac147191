/**
 * Stands in for Expo's line to a running bundler in builds that are served as files (see
 * metro.config.cjs): its own would fill the console with failed connections.
 */
export default { setup() {}, log() {}, registerBundle() {} };
