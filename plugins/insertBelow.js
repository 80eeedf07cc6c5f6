const { CodeGenerator } = require('expo/config-plugins');

/**
 * Adds lines to a file of the native project, below the first line that matches `place`. Expo marks them with `name`,
 * so that a repeated prebuild replaces the lines of the earlier one.
 */
module.exports = function insertBelow(place, name, lines) {
  return (project) => {
    const file = project.modResults;
    const comment = file.language === 'rb' ? '#' : '//';
    const addition = { tag: name, newSrc: lines, anchor: place, offset: 1, comment };
    file.contents = CodeGenerator.mergeContents({ src: file.contents, ...addition }).contents;
    return project;
  };
};
