package com.corvalinemobile.waveform

import android.content.Context
import android.media.MediaCodec
import android.media.MediaExtractor
import android.media.MediaFormat
import android.net.Uri
import java.nio.ByteOrder
import java.nio.ShortBuffer
import kotlin.math.abs
import org.json.JSONArray

/** Computes the average loudness of each short part of a sound. */
object Waveform {
  /** A long sound is divided into about this many parts. */
  private const val COUNT = 9000
  /** The number of samples in a part of a short sound, or of one without a known length. It lasts a few milliseconds. */
  private const val SHORTEST_PART = 256L
  /** In microseconds, like all times here. */
  private const val TIMEOUT = 5_000L
  /** No voice message is longer, but a small file can hold hours of silence. The other sounds would wait for it. */
  private const val LONGEST = 30 * 60 * 1_000_000L

  fun read(context: Context, address: String): Map<String, Any> {
    val extractor = MediaExtractor()
    try {
      extractor.setDataSource(context, Uri.parse(address), null)
      val track = (0 until extractor.trackCount).first { typeOf(extractor.getTrackFormat(it)).startsWith("audio/") }
      extractor.selectTrack(track)
      val format = extractor.getTrackFormat(track)
      val length = if (format.containsKey(MediaFormat.KEY_DURATION)) format.getLong(MediaFormat.KEY_DURATION) else 0L
      requireShort(length)
      val samplesPerSecond =
        format.getInteger(MediaFormat.KEY_SAMPLE_RATE).toLong() * format.getInteger(MediaFormat.KEY_CHANNEL_COUNT)
      val peaks = Peaks(maxOf(SHORTEST_PART, length * samplesPerSecond / 1_000_000 / COUNT))
      decode(extractor, format, peaks)
      return mapOf("peaks" to JSONArray(peaks.all).toString(), "duration" to length / 1000.0)
    } finally {
      extractor.release()
    }
  }

  private fun typeOf(format: MediaFormat) = format.getString(MediaFormat.KEY_MIME).orEmpty()

  private fun requireShort(time: Long) = check(time <= LONGEST) { "The sound is too long to be measured" }

  private fun decode(extractor: MediaExtractor, format: MediaFormat, peaks: Peaks) {
    val codec = MediaCodec.createDecoderByType(typeOf(format))
    try {
      codec.configure(format, null, null, 0)
      codec.start()
      val info = MediaCodec.BufferInfo()
      var isFed = false
      do {
        if (!isFed) isFed = feed(codec, extractor)
        val index = codec.dequeueOutputBuffer(info, TIMEOUT)
        if (index < 0) continue
        // Many recordings made in browsers lack their length.
        requireShort(info.presentationTimeUs)
        codec.getOutputBuffer(index)?.let { peaks.add(it.order(ByteOrder.nativeOrder()).asShortBuffer()) }
        codec.releaseOutputBuffer(index, false)
      } while (info.flags and MediaCodec.BUFFER_FLAG_END_OF_STREAM == 0)
    } finally {
      codec.release()
    }
  }

  /** Passes the next data of the file to the decoder. Returns true at the end of the file. */
  private fun feed(codec: MediaCodec, extractor: MediaExtractor): Boolean {
    val index = codec.dequeueInputBuffer(TIMEOUT)
    val buffer = (if (index >= 0) codec.getInputBuffer(index) else null) ?: return false
    val size = extractor.readSampleData(buffer, 0)
    if (size < 0) {
      codec.queueInputBuffer(index, 0, 0, 0, MediaCodec.BUFFER_FLAG_END_OF_STREAM)
      return true
    }
    codec.queueInputBuffer(index, 0, size, extractor.sampleTime, 0)
    extractor.advance()
    return false
  }

  /** The average loudness of each part, which has this many samples. */
  private class Peaks(private val part: Long) {
    val all = mutableListOf<Long>()
    private var sum = 0L
    private var count = 0L

    /** A part can begin in one buffer and end in a later one. */
    fun add(samples: ShortBuffer) {
      while (samples.hasRemaining()) {
        sum += abs(samples.get().toInt())
        count += 1
        if (count < part) continue
        all += sum / part
        sum = 0
        count = 0
      }
    }
  }
}
