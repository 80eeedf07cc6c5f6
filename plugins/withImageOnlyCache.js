const { withAppDelegate } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');

const replacing = `    // An iPhone would keep every answer on its disk, in clear: weights, notes and tokens.
    class PictureCache: URLCache, @unchecked Sendable {
      private func isPicture(_ answer: CachedURLResponse) -> Bool {
        answer.response.mimeType?.hasPrefix("image/") == true
      }
      override func storeCachedResponse(_ answer: CachedURLResponse, for task: URLSessionDataTask) {
        if isPicture(answer) { super.storeCachedResponse(answer, for: task) }
      }
      override func storeCachedResponse(_ answer: CachedURLResponse, for request: URLRequest) {
        if isPicture(answer) { super.storeCachedResponse(answer, for: request) }
      }
    }
    URLCache.shared = PictureCache(memoryCapacity: 32_000_000, diskCapacity: 100_000_000)`;

/** React Native's requests and pictures share the phone's web cache, which lies on the disk: it takes the pictures alone. */
module.exports = function withImageOnlyCache(config) {
  return withAppDelegate(config, insertBelow(/= ReactNativeDelegate\(/, 'web-cache', replacing));
};
