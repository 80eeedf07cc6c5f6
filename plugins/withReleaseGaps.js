const { withDangerousMod } = require('expo/config-plugins');

let areTold = false;

/** Once, although each phone has a project of its own. */
function tellGaps(project) {
  if (!areTold) for (const gap of project.extra.releaseGaps) console.warn(gap);
  areTold = true;
  return project;
}

/** Whoever makes a build for members hears what it lacks. Otherwise members would be the first to notice. */
module.exports = function withReleaseGaps(config) {
  return withDangerousMod(withDangerousMod(config, ['android', tellGaps]), ['ios', tellGaps]);
};
