const { withAppDelegate } = require('expo/config-plugins');
const insertBelow = require('./insertBelow');

const replacing = `    // Otherwise iOS would also cache the back ends' responses on disk, unencrypted: weights, notes and tokens.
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

/** On iOS, React Native's requests and images share one URL cache, which is on disk. This lets it store images only. */
module.exports = function withImageOnlyCache(config) {
  return withAppDelegate(config, insertBelow(/= ReactNativeDelegate\(/, 'web-cache', replacing));
};
