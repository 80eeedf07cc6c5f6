const { withDangerousMod } = require('expo/config-plugins');

let areTold = false;

/** Warns only once, although prebuild calls this for Android and for iOS. */
function tellGaps(project) {
  if (!areTold) for (const gap of project.extra.releaseGaps) console.warn(gap);
  areTold = true;
  return project;
}

/** Prebuild warns of what a build for members still lacks. Otherwise members would be the first to notice. */
module.exports = function withReleaseGaps(config) {
  return withDangerousMod(withDangerousMod(config, ['android', tellGaps]), ['ios', tellGaps]);
};
